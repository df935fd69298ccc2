namespace Quarn.Characters;

public enum BodyParts { Body = 0, Face = 1, Mouth = 2, BackClothes = 3, Butt = 4, Nose = 5, HeadPivot = 6 }

/// <summary>The places on a character or pet at which diseases show. A pet without it cannot get sick.</summary>
public sealed class BodyPartsCache : Component
{
    [Authored] public Node Body = null!, Face = null!, Mouth = null!, BackClothes = null!, Butt = null!, Nose = null!;

    /// <summary>Without it, the face carries what would hang on the head.</summary>
    [Authored] public Node? HeadPivot;

    public Node GetBodyPart(BodyParts part) => part switch
    {
        BodyParts.Body => Body,
        BodyParts.Face => Face,
        BodyParts.Mouth => Mouth,
        BodyParts.BackClothes => BackClothes,
        BodyParts.Butt => Butt,
        BodyParts.Nose => Nose,
        BodyParts.HeadPivot => HeadPivot ?? Face,
        _ => throw new ArgumentOutOfRangeException(nameof(part), $"{part} hasn't been properly implemented yet!"),
    };
}
