namespace Quarn.Characters;

/// <summary>Shades the skin of a body as a whole: its own colour, and over that the tint of a disease.</summary>
public sealed class SkinHelper
{
    /// <summary>The skin, and the marks on it that a disease tints too.</summary>
    static readonly UserType[] SkinTypes =
        [UserType.Skin, UserType.Freckle, UserType.Tattoo, UserType.Scar, UserType.Blush, UserType.Wrinkle, UserType.Nose];

    readonly List<SvgMeshInterface> meshes = [];

    /// <summary>Collects the body's own meshes, not those of the things that it holds.</summary>
    public SkinHelper(Node root) => Collect(root);

    /// <summary>The tint of a disease. Its alpha is the strength; clear means healthy.</summary>
    public Color DiseaseColor
    {
        get;
        set
        {
            field = value;
            ShowDisease();
        }
    }

    /// <summary>How much of the disease's colour shows, from 0 to 1.</summary>
    public float DiseaseGradient
    {
        get;
        set
        {
            field = value;
            ShowDisease();
        }
    } = 1f;

    /// <summary>Recolours the skin, as for slime, until the look is next applied. The look's own colour is unchanged.</summary>
    public void SetSkinColor(Color color)
    {
        foreach (var mesh in meshes)
            if (mesh.GetAlternateColor(UserType.Skin) is not null) mesh.SetAlternateColor(color, UserType.Skin);
    }

    void ShowDisease()
    {
        var veil = DiseaseColor with { A = DiseaseColor.A * DiseaseGradient };
        foreach (var mesh in meshes)
            foreach (var type in SkinTypes) mesh.Palette?.SetVeil((int)type, veil);
    }

    void Collect(Node node)
    {
        node.GetAll(meshes);
        foreach (var child in node.Children)
            if (child.Get<ComponentContainer>() is not { IsBaseObject: true }) Collect(child);
    }
}
