namespace Quarn.Characters;

/// <summary>A character or pet, as its <see cref="HealthComponent"/> sees it.</summary>
public interface IPatient : IFaceOwner
{
    FaceAnimator? Face { get; }

    SkinHelper Skin { get; }

    bool IsAsleep { get; }
}

/// <summary>The diseases of a character or pet: they tint the skin, sink the head and show particles.</summary>
public sealed class HealthComponent : VornComponent
{
    const float SecondsToChange = 1f;
    const float SecondsRelieved = 2f;
    const float SickHeadOffset = -0.2f, HeadShake = 0.02f;
    const float ParticleSizeOnPets = 0.75f;
    const float NearlyDone = 0.99f;

    static readonly Tag[] TagsOfStates = [.. Enum.GetNames<HealthState>().Select(static name => new Tag(name))];

    readonly List<Disease> currentDiseases = [];
    BodyPartsCache? body;
    Node? head;
    Vector2 headPosOriginal, headPosSick;
    Color oldDiseaseColor, currentDiseaseColor;
    float diseaseColorProgress = 1f;
    float slope; // From 0, well, to 1, fully sunk.

    /// <summary>False for an owner without a <see cref="BodyPartsCache"/>, who never gets sick.</summary>
    public bool Enabled => body is not null;

    [Reported] public bool IsSick => currentDiseases.Count > 0;

    /// <summary>In the order in which they were caught, without those that are cured already.</summary>
    public IEnumerable<HealthState> Diseases =>
        currentDiseases.Where(disease => !disease.MarkedForRemoval).Select(disease => disease.ID);

    IPatient Patient => (IPatient)Owner;

    public static bool IsDisease(HealthState state) => state is >= HealthState.Disease1 and <= HealthState.Disease7;

    public static bool IsCure(HealthState state) => state is >= HealthState.Cure1 and <= HealthState.CureAllDiseases;

    public static bool IsCureFor(HealthState cure, HealthState disease) =>
        IsDisease(disease) && cure - HealthState.Cure1 == disease - HealthState.Disease1;

    public static HealthState GetRandomOrdinaryDisease() =>
        (HealthState)Game.Random.Range((int)HealthState.Disease1, (int)HealthState.Disease4 + 1);

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        body = Node.Get<BodyPartsCache>();
        SetupCharacterSpecifics();
    }

    /// <summary>Learns where a character's head is when it is well. Call it again when the character has grown.</summary>
    public void SetupCharacterSpecifics()
    {
        if (Owner is not Character character) return;

        head = character.Head;
        headPosOriginal = head.LocalXY;
        headPosSick = headPosOriginal + new Vector2(0f, character.LowersHeadWhenSick ? SickHeadOffset : 0f);
        if (slope > 0f) ShowSlope();
    }

    /// <summary>Catches and cures what the thing's tags name.</summary>
    public void FeelEffectsOf(ComponentContainer eaten)
    {
        foreach (var tag in eaten.TagBehaviour?.Tags ?? [])
            if (Array.IndexOf(TagsOfStates, tag) is >= 0 and var index)
                AddHealthState(HealthState.Disease1 + index, silently: false);
    }

    /// <summary>Catches a disease, though none twice, or takes a cure.</summary>
    public void AddHealthState(HealthState newState, bool silently)
    {
        if (IsCure(newState)) ApplyCure(newState, silently);
        else if (IsDisease(newState) && !Diseases.Contains(newState)) ApplyDisease(newState, silently);
    }

    public void ApplyDisease(HealthState disease, bool silently)
    {
        if (!Enabled) return;

        currentDiseases.Add(Disease.Of(disease));
        if (!silently) AudioManager.Play(ResourcePackageGeneral.Instance?.Sfx_DiseaseInfect);
        Patient.Face?.DefaultExpression = FaceExpressionEnum.Sick; // Also for a face that is hidden in a box just now.
        Patient.Face?.SetExpressionAndStay(FaceExpressionEnum.Sick);
        UpdateCurrentDiseaseColor();
        if (slope == 1f) SpawnParticles();
    }

    /// <summary>The diseases go in the next late update. The wrong medicine sounds like the right one.</summary>
    public void ApplyCure(HealthState cure, bool silently)
    {
        foreach (var disease in currentDiseases)
            disease.MarkedForRemoval |= cure == HealthState.CureAllDiseases || IsCureFor(cure, disease.ID);
        if (!silently && IsSick) AudioManager.Play(ResourcePackageGeneral.Instance?.Sfx_DiseaseCure);
    }

    /// <summary>Lets the next late update show the diseases in full, as after a load.</summary>
    public void LoadDiseases()
    {
        if (!IsSick) return;

        slope = NearlyDone;
        diseaseColorProgress = NearlyDone;
    }

    public void LateUpdate(float dt)
    {
        if (RemoveCured()) OnCured();
        if (diseaseColorProgress < 1f) FadeColor(dt);
        if (slope != (IsSick ? 1f : 0f)) Slope(dt);
        if (slope == 1f && currentDiseases.Exists(static disease => disease.VibrateHead))
            head?.LocalXY = headPosSick + Game.Random.InsideUnitCircle * HeadShake;
    }

    // A cured disease stays until its particles have died out, unless it is the only one.
    bool RemoveCured()
    {
        var countBefore = currentDiseases.Count;
        for (var i = 0; i < currentDiseases.Count; i++)
        {
            if (currentDiseases[i] is not { MarkedForRemoval: true } cured) continue;

            cured.StopParticles();
            if (cured.HasLivingParticles && currentDiseases.Count > 1) continue;

            cured.RemoveParticles();
            currentDiseases.RemoveAt(i--);
        }
        return currentDiseases.Count < countBefore;
    }

    void OnCured()
    {
        UpdateCurrentDiseaseColor();
        ShowSlope(); // Ends a shake.
        if (IsSick || Patient.Face is not { } face) return;

        face.DefaultExpression = Patient.IsAsleep ? FaceExpressionEnum.Sleepy : FaceExpressionEnum.Neutral;
        face.SetExpressionTemporarily(FaceExpressionEnum.Happy, SecondsRelieved);
    }

    // Each further disease is averaged with all before it, so later ones weigh more.
    void UpdateCurrentDiseaseColor()
    {
        oldDiseaseColor = currentDiseaseColor;
        currentDiseaseColor = IsSick
            ? currentDiseases.Select(disease => disease.SkinColor).Aggregate((earlier, next) => (earlier + next) * 0.5f)
            : Color.Clear;
        diseaseColorProgress = 0f;
    }

    void FadeColor(float dt)
    {
        diseaseColorProgress = Maths.MoveTowards(diseaseColorProgress, 1f, dt / SecondsToChange);
        Patient.Skin.DiseaseColor = Color.Lerp(oldDiseaseColor, currentDiseaseColor, diseaseColorProgress);
    }

    void Slope(float dt)
    {
        slope = Maths.MoveTowards(slope, IsSick ? 1f : 0f, dt / SecondsToChange);
        ShowSlope();
        if (slope == 1f) SpawnParticles();
    }

    void ShowSlope()
    {
        Patient.Skin.DiseaseGradient = slope;
        head?.LocalXY = Vector2.Lerp(headPosOriginal, headPosSick, slope);
    }

    void SpawnParticles()
    {
        foreach (var disease in currentDiseases) disease.SpawnParticles(body!, Owner is Pet ? ParticleSizeOnPets : 1f);
    }
}
