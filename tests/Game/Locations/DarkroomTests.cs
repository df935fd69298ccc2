/*
 * Pins down the pixel results of Darkroom.Develop for each filter, its blur and its outlines. Row
 * makes a texture one pixel high, so neighbours exist only to the left and right, and Reds reduces
 * a photo to one number per pixel.
 */
namespace Quarn.Tests.Locations;

public class DarkroomTests
{
    static readonly Color32 White = new(255, 255, 255), Black = new(0, 0, 0);

    [Theory]
    [InlineData(PhotoFilter.Normal, "#FF800020", "#FF8000")]
    [InlineData(PhotoFilter.Greyscale, "#FF0000", "#555555")]
    [InlineData(PhotoFilter.Sepia, "#FFFFFF", "#FFEF9F")]
    [InlineData(PhotoFilter.Inverted, "#FF00FF", "#00FF00")]
    [InlineData(PhotoFilter.Gradient, "#000000", "#5F5F5F")]
    [InlineData(PhotoFilter.RobotCafe, "#FFFFFF", "#EDED66")]
    [InlineData(PhotoFilter.RobotCafe, "#262626", "#0A0F19")]
    [InlineData(PhotoFilter.RobotCafe, "#272727", "#233366")]
    [InlineData(PhotoFilter.Cartoon, "#333333", "#7F7F7F")]
    [InlineData(PhotoFilter.Cartoon, "#505050", "#FFFFFF")]
    public void A_filter_gives_its_colour_and_every_photo_is_opaque(PhotoFilter filter, string seen, string printed) =>
        Assert.Equal(
            Convert.FromHexString($"{printed[1..]}FF"), Darkroom.Develop(Row((Color32)Color.Parse(seen)), filter).Pixels);

    [Fact]
    public void The_blur_smears_to_the_right_but_spares_the_two_poster_filters()
    {
        // White bleeds into the black on its right: 191, 95 and 63 are 3/4, 3/8 and 1/4 of 255,
        // rounded down.
        Assert.Equal([191, 95, 63], Reds(Darkroom.Develop(Row(White, Black, Black), PhotoFilter.Normal)));
        Assert.Equal([255, 0, 0], Reds(Darkroom.Develop(Row(White, Black, Black), PhotoFilter.Normal, mayBlur: false)));
        Assert.Equal([255, 0, 0], Reds(Darkroom.Develop(Row(White, Black, Black), PhotoFilter.Cartoon)));
        Assert.Equal([237, 10, 10], Reds(Darkroom.Develop(Row(White, Black, Black), PhotoFilter.RobotCafe)));
    }

    [Fact]
    public void The_cartoon_filter_outlines_pale_shapes_but_not_their_shading()
    {
        Color32 sky = new(200, 230, 245), skin = new(245, 190, 150), shadedSkin = new(235, 178, 140);
        var face = Row(sky, skin, skin, shadedSkin, shadedSkin, sky);

        // Sky to skin differs by 45, 40 and 95 and draws a line on the face's side; skin to its
        // shade differs by only 10 to 12 and draws none.
        Assert.Equal([255, 0, 255, 255, 0, 255], Reds(Darkroom.Develop(face, PhotoFilter.Cartoon)));
    }

    static Texture Row(params Color32[] pixels)
    {
        var row = new Texture(pixels.Length, 1);
        pixels.CopyTo(row.Pixels, 0);
        return row;
    }

    /// <summary>
    /// Pixels holds four bytes per pixel, red first.
    /// </summary>
    static int[] Reds(Photo photo) => [.. photo.Pixels.Chunk(4).Select(pixel => (int)pixel[0])];
}
