/*
 * Collects the scene's characters once at the start, then flips between two phases at each
 * interval and sets every live one's face and arms to match.
 */
namespace Quarn.Qa;

/// <summary>Lets the characters near it change between an expression with raised arms and a neutral face.</summary>
[MadeByCode]
public sealed class FacialExpressionTester : Component, IUpdate
{
    [Authored] public FaceExpressionEnum Expression = FaceExpressionEnum.Neutral;
    [Authored] public float MaxDistance = 10f;
    [Authored] public float Interval = 2f;

    List<Character> characters = [];
    float timer;
    bool armsAreUp;

    public void Update(float dt)
    {
        timer += dt;
        if (timer < Interval) return;

        timer = 0f;
        armsAreUp = !armsAreUp;
        // Characters that join the scene after Start are not in the list, and those no longer live
        // are passed over.
        foreach (var character in characters.Where(character => character.IsLive))
        {
            // Distance counts only in the raised phase. In the other, everyone is set to neutral,
            // also those beyond MaxDistance.
            var joinsIn = armsAreUp && Vector2.Distance(character.Node.Position2D, Node.Position2D) < MaxDistance;
            character.FaceAnimator.SetExpressionAndStay(joinsIn ? Expression : FaceExpressionEnum.Neutral);
            if (joinsIn) character.HandsUp();
            else character.HandsDown();
        }
    }

    protected override void Start()
    {
        characters = [.. Character.AllInScene];
        Log.Info($"Found {characters.Count} characters in scene!");
    }
}
