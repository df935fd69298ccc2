namespace Quarn.Creator;

/// <summary>The features with which a new character begins.</summary>
public sealed class AvatarDefaults : Asset
{
    [Authored] public CharacterFeatureSet Baby, Older;

    /// <summary>What turning old adds.</summary>
    [Authored] public FeatureId DefaultWrinklesID;

    public CharacterFeatureSet For(AgeSetting age) => age switch
    {
        AgeSetting.Baby => Baby with { Age = age },
        AgeSetting.Old => Older with { Age = age, WrinklesID = DefaultWrinklesID },
        _ => Older with { Age = age },
    };
}
