namespace Quarn.Tests;

/// <summary>A scene with one figure in it, called Kim.</summary>
sealed class Mannequin(string look = "is: Mina", string more = "") : IDisposable
{
    public TestGame Game { get; } = TestGame.In($"Camera: {{ Camera: {{}} }}\nKim: {{ {look} }}\n{more}");

    public CharacterPartHelper Parts => Game.Get<CharacterPartHelper>("Kim");

    public FaceAnimator Face => Parts.Node.GetInChildren<FaceAnimator>()!;

    public MeshAnimator this[BodyPart part] => Parts.Rig[part]!;

    public T Feature<T>(string name) where T : CharacterFeatureAsset => Game.World.Content.Settings<T>(name);

    /// <summary>The name of the drawing that is seen there, if any.</summary>
    public string? Shows(BodyPart part) => this[part].SvgMeshInterface is { On: true } mesh ? mesh.Drawing?.Info.Name : null;

    public void Dispose() => Game.Dispose();
}
