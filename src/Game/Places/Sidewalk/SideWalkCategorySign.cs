/*
 * Slides the category sign in and out with the shelf, and runs the change from one category to the
 * next. A tap on the board starts a routine that clears the floor, narrows the board, loads the
 * next category and lets its people pop up before the board widens again. The current category is
 * kept in SidewalkCategory, not here.
 */
namespace Quarn.Places;

/// <summary>The sign at the shelf's right end. A tap turns it to the next category that has somebody in it.</summary>
public sealed class SideWalkCategorySign : ComponentContainer, IUpdate
{
    public readonly record struct Category(
        [property: Authored] CategoryID CategoryID,
        [property: Authored] Drawing Icon,
        [property: Authored] Color Color);

    const float TurnAwaySeconds = 0.2f, TurnBackSeconds = 0.25f;
    const float SlideSeconds = 0.5f;
    const float InsideEdge = 1.45f, OutsideEdge = 1.3f;
    const float EdgeOn = 0.05f;

    /// <summary>In the order in which the sign turns.</summary>
    [Authored] public List<Category> CategoryInfos = [];

    [Authored] public SvgMeshInterface Board = null!, Icon = null!;

    /// <summary>The drawings below this node take the category's colour too.</summary>
    [Authored] public Node Awning = null!;

    [Authored] public RepeatedAnimation WiggleAnimation = new();

    Routine? turn;
    float slide;

    /// <summary>The row is empty while the sign turns away.</summary>
    public bool SwitchingCategory { get; private set; }

    /// <summary>
    /// Stays true while the board widens again, when SwitchingCategory is already false.
    /// </summary>
    public bool IsTurning => turn is { IsRunning: true };

    [Reported]
    public CategoryID Current
    {
        get => SidewalkCategory.Instance.Current;
        private set => SidewalkCategory.Instance.Current = value;
    }

    SideWalkToggleController Shelf => field ??= Node.GetInParents<SideWalkToggleController>()!;

    public void SwitchCategory()
    {
        if (Shelf.SignTouchLocked) return;

        turn?.Stop();
        turn = Run(SwitchCategoryRoutine());
    }

    /// <summary>Lists the first category that has somebody, from so many after the current one. With none, Favourite.</summary>
    public void LoadCategory(int skipped)
    {
        // With four categories, the current one at index 2 and skipped 1, the indices 3 to 6 wrap
        // to 3, 0, 1, 2. The current one is thus tried last, and stays if nobody is in the others.
        var first = CategoryInfos.FindIndex(info => info.CategoryID == Current) + skipped;
        Current = Enumerable.Range(first, CategoryInfos.Count)
            .Select(index => CategoryInfos[index % CategoryInfos.Count].CategoryID)
            .FirstOrDefault(category => SidewalkList.Candidates(category).Any(), CategoryID.Favourite);
        Shelf.List.LoadSideWalkCharacters(Current);

        var shown = CategoryInfos.Find(info => info.CategoryID == Current);
        Icon.SetMesh(shown.Icon);
        foreach (var drawing in Awning.GetAllInChildren<SvgMeshInterface>().Append(Board))
            drawing.SetAlternateColor(shown.Color, UserType.Paint);
    }

    public void Update(float dt)
    {
        // Progress from 0 (shut) to 1 (open). A shelf that turns round midway takes the sign back
        // from where it is.
        slide = Maths.MoveTowards(slide, Shelf.IsOpen ? 1f : 0f, dt / SlideSeconds);
        // Goes from 1.3 units outside the shelf's edge to 1.45 inside it.
        Node.LocalX = Shelf.HalfWidth + float.Lerp(OutsideEdge, -InsideEdge, Ease.BackOut.At(slide));
        if (!SidewalkCategory.Instance.HasPressed) WiggleAnimation.Update(dt);
    }

    protected override void Created()
    {
        base.Created();
        Board.Node.Need<TouchInputParser>().OnRelease += OnRelease;
    }

    void OnRelease(Touch touch, bool inside)
    {
        if (!inside || !Shelf.IsOpen || IsTurning) return;

        SidewalkCategory.Instance.HasPressed = true;
        SwitchCategory();
    }

    IEnumerator<Wait> SwitchCategoryRoutine()
    {
        SwitchingCategory = true;
        try
        {
            Shelf.Floor.Clear();
            AudioManager.Play(ResourcePackageGeneral.Instance?.Sfx_GUIButtonBack);
            // The icon and colours change while the board is only a twentieth of its width.
            yield return Board.Node.TweenScale(new(EdgeOn, 1f, 1f), TurnAwaySeconds).With(Ease.SineIn);

            LoadCategory(skipped: 1);
            // Comes after the load, since the floor lays itself out from the new list.
            Shelf.Floor.PopUp();
        }
        finally
        {
            SwitchingCategory = false;
        }
        yield return Board.Node.TweenScale(Vector3.One, TurnBackSeconds).With(Ease.BackOut);
    }
}
