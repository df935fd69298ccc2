namespace Quarn.Core;

/// <summary>The rows of the sidewalk shelf. Saves hold these numbers.</summary>
public enum CategoryID
{
    None = 0,
    Favourite = 1,
    UserCreated = 2,
    Adults = 3,
    OldPeople = 4,
    Kids = 5,
    Babies = 6,
    FantasyCharacters = 7,
}
