namespace Quarn.Characters;

/// <summary>A feature that is a thing of its own in play: clothes, a hat or a mask. The thing's template has its name.</summary>
public abstract class WornFeatureAsset : CharacterFeatureAsset
{
    public Template TemplateReference
    {
        get => field ??= Game.Content.Template(Name);
        init;
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (TemplateReference.Root.Get<Item>() is null) complain($"The template \"{Name}\" must be a thing that can be worn.");
    }
}
