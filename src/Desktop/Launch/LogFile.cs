namespace Quarn.Desktop;

/// <summary>Keeps this run's log beside the saves, and says warnings and errors on the console too.</summary>
sealed class LogFile : IDisposable
{
    const int MostEntries = 10_000; // An error in every step must not fill the disk that the saves need.

    // Made for the first entry, since a start that is refused must leave the data folder as it is.
    readonly Lazy<StreamWriter> file;
    readonly Lock gate = new();
    int entries;

    public LogFile(Folder data)
    {
        file = new(() => Open(data));
        Log.Written += Write;
    }

    public int Errors { get; private set; }

    public void Dispose()
    {
        Log.Written -= Write;
        if (file.IsValueCreated) Quietly(file.Value.Dispose);
    }

    static StreamWriter Open(Folder data)
    {
        try
        {
            Directory.CreateDirectory(data.Location);
            return new(Path.Join(data.Location, "log.txt")) { AutoFlush = true };
        }
        catch (Exception error) when (Folder.IsOutOfReach(error))
        {
            Console.Error.WriteLine($"No log is kept: {error.Message}");
            return StreamWriter.Null;
        }
    }

    void Write(LogEntry entry)
    {
        lock (gate)
        {
            if (entry.IsError) Errors++;
            if (++entries > MostEntries) return;

            if (entry.Level != LogLevel.Message) Quietly(() => Console.Error.WriteLine(entry));
            Quietly(() => file.Value.WriteLine($"{DateTime.Now:HH:mm:ss.fff} {entry}"));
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
