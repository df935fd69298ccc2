namespace Quarn.Characters;

/// <summary>The characters that wait unseen on the sidewalk until the child makes somebody of them.</summary>
public sealed class UserCreatedCharacterReferences : Asset
{
    /// <summary>The scene that their ids name. The avatar file holds only their numbers.</summary>
    public const string SceneTitle = "CharacterCreatorLocation";

    /// <summary>One for each slot of the creator, in its order.</summary>
    [Authored] public List<ThingReference> References = [];

    /// <summary>What an avatar of each age is made from, for its voice and measures.</summary>
    [Authored] public Template Baby = null!, Kid = null!, Adult = null!, Old = null!;

    public static UserCreatedCharacterReferences GetSharedInstance() =>
        Game.Content.Settings<UserCreatedCharacterReferences>("Data/Character/UserCreatedCharacterReferences");

    public Template TemplateFor(AgeSetting age) =>
        age switch { AgeSetting.Baby => Baby, AgeSetting.Kid => Kid, AgeSetting.Old => Old, _ => Adult };
}
