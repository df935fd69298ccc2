namespace Quarn.Qa;

/// <summary>Writes numbered messages of each level, to fill the log's views.</summary>
public sealed class QAConsoleTester
{
    int counter;

    public void CreateLog()
    {
        Log.Info($"Log number {counter++}");
        Log.Error($"Log Error number {counter++}");
        Log.Warning($"Log Warning number {counter++}");
    }
}
