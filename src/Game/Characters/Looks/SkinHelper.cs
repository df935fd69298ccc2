namespace Quarn.Characters;

/// <summary>Shades a body as a whole: its own colours, over them the tint of a disease, and over that a pet's mud.</summary>
public sealed class SkinHelper
{
    /// <summary>The skin, and the marks on it that a disease tints too.</summary>
    static readonly UserType[] SkinTypes =
        [UserType.Skin, UserType.Freckle, UserType.Tattoo, UserType.Scar, UserType.Blush, UserType.Wrinkle, UserType.Nose];

    static readonly UserType[] FurTypes = [UserType.Skin, UserType.Hair];

    readonly List<SvgMeshInterface> meshes = [];
    readonly bool isPet;

    /// <summary>Collects the body's own meshes, not those of the things that it holds, nor those of a pet's face.</summary>
    public SkinHelper(Node root, bool isPet = false)
    {
        this.isPet = isPet;
        Collect(root);
        if (!isPet) return;

        foreach (var mesh in meshes) mesh.Coating = Dirt;
    }

    /// <summary>The mud on a pet.</summary>
    public Coating Dirt { get; } = new();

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

    /// <summary>The colour that the skin shows now; null for a body that has been given none.</summary>
    public Color? SkinColor
    {
        get
        {
            foreach (var mesh in meshes)
                if (mesh.GetAlternateColor(UserType.Skin) is { } color) return color;
            return null;
        }
    }

    /// <summary>Recolours the skin, as for slime, until the look is next applied. The look's own colour is unchanged.</summary>
    public void SetSkinColor(Color color)
    {
        foreach (var mesh in meshes)
            if (mesh.GetAlternateColor(UserType.Skin) is not null) mesh.SetAlternateColor(color, UserType.Skin);
    }

    public void SetBodyColor(Color color, UserType type)
    {
        foreach (var mesh in meshes) mesh.SetAlternateColor(color, type);
    }

    void ShowDisease()
    {
        var veil = DiseaseColor with { A = DiseaseColor.A * DiseaseGradient };
        foreach (var mesh in meshes)
            foreach (var type in isPet ? FurTypes : SkinTypes) mesh.Palette?.SetVeil((int)type, veil);
    }

    void Collect(Node node)
    {
        if (isPet && (node.Name.Contains("Face") || node.Get<ContactShadow>() is not null)) return;

        node.GetAll(meshes);
        foreach (var child in node.Children)
            if (child.Get<ComponentContainer>() is not { IsBaseObject: true }) Collect(child);
    }
}
