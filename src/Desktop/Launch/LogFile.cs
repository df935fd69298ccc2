namespace Quarn.Desktop;

/// <summary>Keeps this run's log beside the saves, and says warnings and errors on the console too.</summary>
sealed class LogFile : IDisposable
{
    const int MostEntries = 10_000; // An error in every step must not fill the disk that the saves need.

    readonly StreamWriter file;
    readonly Lock gate = new();
    int entries;

    public LogFile(Folder data)
    {
        try
        {
            Directory.CreateDirectory(data.Location);
            file = new(Path.Join(data.Location, "log.txt")) { AutoFlush = true };
        }
        catch (Exception error) when (Folder.IsOutOfReach(error))
        {
            Console.Error.WriteLine($"No log is kept: {error.Message}");
            file = StreamWriter.Null;
        }
        Log.Written += Write;
    }

    public int Errors { get; private set; }

    public void Dispose()
    {
        Log.Written -= Write;
        Quietly(file.Dispose);
    }

    void Write(LogEntry entry)
    {
        lock (gate)
        {
            if (entry.IsError) Errors++;
            if (++entries > MostEntries) return;

            if (entry.Level != LogLevel.Message) Quietly(() => Console.Error.WriteLine(entry));
            Quietly(() => file.WriteLine($"{DateTime.Now:HH:mm:ss.fff} {entry}"));
        }
    }

    static void Quietly(Action write)
    {
        try
        {
            write();
        }
        catch (IOException)
        {
            // A full disk or a closed terminal is no reason to stop playing, and there is nowhere left to say so.
        }
    }
}
