namespace Quarn.Locations;

/// <summary>Makes the prop on its node print the page that a computer shows. Page 0 prints nothing.</summary>
public sealed class PrinterButton : Component, IChecksContent
{
    /// <summary>A stepping prop: each step is a page.</summary>
    [Authored] public EffectObject Computer = null!;

    [Authored] public Item Printer = null!;

    /// <summary>One for each page after page 0.</summary>
    [Authored] public Template[] PaperTemplates = [];

    StatelessTappableObject Button => Node.Need<EffectObject>().StatelessTappable;

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<EffectObject>() is null || Printer is not { SpawnerComponent.Enabled: true })
            complain("A PrinterButton needs a prop on its node, and a Printer with a spawner.");
        if (PaperTemplates.Length != Computer?.StepTappable.Animation?.Frames.Count - 1)
            complain("PaperTemplates must hold one paper for each of the Computer's pages but the first.");
    }

    protected override void TurnedOn() => Button.OnTapped += PrintPaper;

    protected override void TurnedOff() => Button.OnTapped -= PrintPaper;

    void PrintPaper()
    {
        var page = Computer.StepTappable.Animator!.CurrentIndex;
        var printer = Printer.SpawnerComponent;
        if (page == 0 || printer.IsSpawning) return; // The sheet that is on its way stays what it is.

        printer.SpawnObjectTemplateReferences = [PaperTemplates[page - 1]];
        printer.SpawnObject();
    }
}
