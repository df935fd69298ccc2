namespace Quarn.Places;

/// <summary>
/// The row of the shelf. It makes the people on it match the chunk of its <see cref="List"/>: who is missing is spawned, and who
/// is no longer shown walks off and is put away. It does one of these a step, so that no frame is long.
/// </summary>
public sealed class SideWalkCharacterFloor : ComponentContainer, IUpdate
{
    public const float Spacing = 3.5f;
    public const float RowY = -0.2f;

    const float WalkingSpeed = 7.5f, EnteringSpeed = 13f, RunningSpeed = 25f;
    const float BeyondEdge = 2f;
    const float GlideSeconds = 0.15f;
    const float PoofHeight = 1.5f;
    const float PopFrom = 0.7f, PopSeconds = 0.15f;
    const float SecondWalkersPitch = 0.85f;

    [Authored] public Silhouettes Silhouettes = new();
    [Authored] public Template CharacterSpawnParticles = null!;

    readonly List<Character> standing = [];
    bool doNewcomersWalkIn;
    int arrangedInStep;
    SerializableCharacter? readyToSpawn;

    public static SideWalkCharacterFloor? Instance => SideWalkToggleController.Instance?.Floor;

    public SidewalkList List => Shelf.List;

    /// <summary>Everybody on the floor, also those who are walking off, in no particular order.</summary>
    public ListView<Character> CharactersOnSidewalk => new(standing);

    /// <summary>Everybody of the chunk is there, nobody else is, and all stand still.</summary>
    public bool IsAtRest =>
        standing.Count == List.ShownCount && standing.TrueForAll(person => IsShown(person) && !IsMoving(person));

    SideWalkToggleController Shelf => field ??= Node.GetInParents<SideWalkToggleController>()!;

    /// <summary>The local x at which a record of the list stands while it is shown. The chunk is centred.</summary>
    public float SpotOf(int index) => (index - List.ChunkIndex - (List.ShownCount - 1) / 2f) * Spacing;

    /// <summary>Lets the chunk walk in from both sides.</summary>
    public void EnterSideWalk()
    {
        doNewcomersWalkIn = true;
        ReorganizeCharacters();
    }

    public void LeaveSideWalk()
    {
        ReorganizeCharacters();
        foreach (var person in standing) PlaySteps(person, ResourcePackageGeneral.Instance?.Sfx_CharacterWalkSlow);
    }

    /// <summary>Lets a new chunk appear on its spots, each in a poof.</summary>
    public void PopUp()
    {
        doNewcomersWalkIn = false;
        if (List.ShownCount > 0)
            AudioManager.Play(AudioParams.Create(ResourcePackageGeneral.Instance?.Sfx_Poof, volume: 0.5f), allowDuplicates: true);
        ReorganizeCharacters();
    }

    /// <summary>Puts everybody away at once, and empties the list.</summary>
    public void Clear()
    {
        while (standing.Count > 0) PutAway(standing[^1]);
        List.Clear();
        Silhouettes.PoolAllSilhouettes();
    }

    /// <summary>Sends everybody running to one side, to make room for the next chunk.</summary>
    public void RunOff(float sign)
    {
        foreach (var person in standing) Walk(person, sign * (Shelf.HalfWidth * 2f + BeyondEdge), RunningSpeed);
    }

    /// <summary>Moves all on the floor sideways, as the floor itself jumps the other way.</summary>
    public void OffsetCharacters(float offset)
    {
        foreach (var person in standing) person.Node.LocalX += offset;
        Silhouettes.Offset(offset);
    }

    /// <summary>Takes in somebody whom the child has let go over the shelf, between the two who stand nearest.</summary>
    public void AddCharacterFillPosition(Character person)
    {
        var x = Node.PointToLocal(person.Node.Position2D).X;
        var slot = 0;
        while (slot < List.ShownCount && SpotOf(List.ChunkIndex + slot) < x) slot++;

        List.InsertCharacterIntoChunk((SerializableCharacter)person.MySICC!, slot);
        standing.Add(person);
        person.IsOnSideWalk = true;
        person.AttachTo(Node);
        person.StartCountedRoutine(GlideToSpot(person));
        ReorganizeCharacters();
    }

    /// <summary>Lets somebody leave the row for the place. The others close the gap.</summary>
    public void RemoveCharacter(Character person)
    {
        if (!standing.Remove(person)) return;

        person.IsOnSideWalk = false;
        List.RemoveCharacterFromChunk(person.MySICC);
        ReorganizeCharacters();
        if (List.ShownCount == 0) Shelf.RefillRow();
    }

    public void Update(float dt)
    {
        // Somebody may be destroyed, or moved by a prop, without the row being told.
        for (var i = standing.Count - 1; i >= 0; i = Math.Min(i, standing.Count) - 1)
            if (!standing[i].Exists() || standing[i].Node.Parent != Node) RemoveCharacter(standing[i]);

        // Laying out the row is work enough for one step.
        if (arrangedInStep != Game.Time.StepNumber && !SpawnOne()) PutAwayOne();
    }

    static bool IsMoving(Character person) => person.Falling || person.WalkingComponent.IsWalking;

    static void Walk(Character person, float x, float speed)
    {
        if (person.Falling || !person.Exists()) return;

        person.WalkingComponent.WalkSpeed = speed;
        person.WalkingComponent.WalkTo(new(x, RowY));
    }

    bool IsShown(Character person) => Shelf.IsOpen && List.IsShown(List.IndexOf(person.MySICC));

    void ReorganizeCharacters()
    {
        arrangedInStep = Game.Time.StepNumber;
        foreach (var person in standing) SendToSpot(person, WalkingSpeed);
        Silhouettes.PopulateSilhouettes(this, Shelf.HalfWidth, Shelf.IsOpen);
    }

    void SendToSpot(Character person, float speed)
    {
        if (IsShown(person)) Walk(person, SpotOf(List.IndexOf(person.MySICC)), speed);
        else Walk(person, ExitFor(person.Node.LocalX), Shelf.IsOpen ? RunningSpeed : WalkingSpeed);
    }

    float ExitFor(float x) => MathF.CopySign(MathF.Max(MathF.Abs(x), Shelf.HalfWidth + BeyondEdge), x);

    IEnumerator<Wait> GlideToSpot(Character person)
    {
        var glide = person.LerpLocalPosition(GlideSeconds, new(SpotOf(List.IndexOf(person.MySICC)), RowY));
        while (glide.MoveNext()) yield return glide.Current;

        person.PlayDropSound();
        SendToSpot(person, WalkingSpeed);
    }

    bool SpawnOne()
    {
        if (!Shelf.IsOpen || Shelf.Dragging.IsSwitchingChunk) return false;

        for (var index = List.ChunkIndex; index < List.ChunkEnd; index++)
        {
            var record = List[index];
            if (record.MyCC is Character { IsOnSideWalk: true }) continue;

            // Reading somebody's template gets a step of its own.
            if (record != readyToSpawn)
            {
                readyToSpawn = record;
                record.ReadOriginal();
                return true;
            }

            if (record.MyCC is null && Spawn(record) is { } person) Welcome(person, SpotOf(index));
            else
            {
                List.RemoveCharacterFromChunk(record);
                ReorganizeCharacters();
            }
            Silhouettes.PoolSilhouette(record);
            return true;
        }
        return false;
    }

    Character? Spawn(SerializableCharacter record)
    {
        OvraSerialization.Instance.SpawnWithLoad(record, prepare: thing =>
        {
            ((Character)thing).IsOnSideWalk = true;
            thing.Node.SetParent(Node);
            thing.Node.LocalAngle = 0f;
        });
        return record.MyCC as Character;
    }

    void Welcome(Character person, float spot)
    {
        standing.Add(person);
        person.Node.LocalScale = person.GetOriginalRootObjectScale();
        if (doNewcomersWalkIn)
        {
            // All have equally far to go, so that they come in single file.
            person.Node.LocalXY = new(spot + ExitFor(MathF.CopySign(0f, spot)), RowY);
            SendToSpot(person, EnteringSpeed);
            PlaySteps(person, ResourcePackageGeneral.Instance?.Sfx_CharacterWalkFast);
            return;
        }

        person.Node.LocalXY = new(spot, RowY);
        person.ScaleComponent.ScaleVector(person.OriginalScale * PopFrom, person.OriginalScale, PopSeconds);
        CharacterSpawnParticles.BurstAt(Node.PointToWorld(new Vector2(spot, RowY + PoofHeight)));
    }

    // The steps of the two in the middle stand for all.
    void PlaySteps(Character person, SoundClip? steps)
    {
        var fromMiddle = List.IndexOf(person.MySICC) - List.ChunkIndex - List.ShownCount / 2;
        if (fromMiddle is not (0 or -1) || !person.WalkingComponent.IsWalking) return;

        person.WalkingComponent.StopSounds();
        var pitch = fromMiddle == 0 ? SecondWalkersPitch : 1f;
        AudioManager.Play(AudioParams.Create(steps, person.Node, loop: true, pitch: pitch), allowDuplicates: true);
    }

    void PutAwayOne()
    {
        foreach (var person in standing)
        {
            if (IsShown(person) || (IsMoving(person) && !Shelf.IsOutOfSight)) continue;

            PutAway(person);
            return;
        }
    }

    void PutAway(Character person)
    {
        standing.Remove(person);
        if (!person.Exists()) return;

        person.WalkingComponent.Stop();
        CharacterPool.Instance.ReturnCharacter(person);
    }
}
