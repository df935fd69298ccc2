namespace Quarn.Characters;

/// <summary>Makes a pet lay something a while after it has eaten its favourite food, as a hen does after corn.</summary>
public sealed class SpawnOnEat : Component
{
    [Authored] public CombineIDEnum CombineId;
    [Authored] public Template ThingToSpawn = null!;
    [Authored] public Node SpawnTransform = null!;
    [Authored] public float Delay;

    /// <summary>Shown at the pet's mouth.</summary>
    [Authored] public Template? SpawnEffect;

    [Authored] public SoundClip? SpawnSound;

    Pet Pet => field ??= Node.Need<Pet>();

    protected override void Start() => Pet.MyMouth?.OnEat += Spawn;

    void Spawn(ComponentContainer eaten)
    {
        if (eaten is Item food && food.Combine.CombineID == CombineId) Run(SpawnRoutine());
    }

    IEnumerator<Wait> SpawnRoutine()
    {
        yield return Wait.Seconds(Delay);
        Makeover.Show(SpawnEffect, Pet.MyMouth!.Node);
        ThingToSpawn.SpawnUnique(SpawnTransform.Position2D).Need<PlaysetObject>().BoxCastDown();
        if (SpawnSound is not null) AudioManager.Play(AudioParams.Create(SpawnSound, Node, pitch: Game.Random.Range(0.8f, 1.2f)));
    }
}
