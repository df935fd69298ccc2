namespace Quarn.Characters;

/// <summary>Shades the skin of a body as a whole: its own colour, and over that the tint of a disease.</summary>
public sealed class SkinHelper
{
    /// <summary>Skin, and all that is drawn on it and must sicken with it.</summary>
    static readonly UserType[] SkinTypes =
        [UserType.Skin, UserType.Freckle, UserType.Tattoo, UserType.Scar, UserType.Blush, UserType.Wrinkle, UserType.Nose];

    readonly List<SvgMeshInterface> meshes = [];

    /// <summary>What the body holds, now or later, is not shaded with it.</summary>
    public SkinHelper(Node root) => Collect(root);

    /// <summary>Its alpha says how far the skin turns towards it; clear is healthy.</summary>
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

    /// <summary>For slime and the like: the look keeps its own colour, and brings it back when it is applied.</summary>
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
