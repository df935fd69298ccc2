namespace Quarn.Places;

/// <summary>Reads a store's file or, where that is damaged, the best copy that the disk still has.</summary>
sealed class StoreFiles(StateIO files)
{
    /// <summary>Every scene that has a file or a last good copy.</summary>
    public IEnumerable<string> Titles =>
        files.List(FilePaths.ActiveStates).Select(FilePaths.SceneTitleOf).OfType<string>().Distinct();

    /// <param name="lastWritten">The checksum of the file that the last save wrote, if that is known.</param>
    /// <returns>
    /// Null for a scene without a readable file. IsStale is false only for the very file that was last written.
    /// </returns>
    public (SceneFile? File, bool IsStale) Read(string title, uint? lastWritten)
    {
        var path = FilePaths.ActiveStatePathForScene(title);
        var failure = $"Error while reading scene {title}";
        var isLastWritten = false;
        var file = files.ReadNewest(path, ParseAndMend, failure)
            ?? ReadMisplaced()
            ?? files.ReadLastGood(path, ParseAndMend, failure);
        return (file, !isLastWritten);

        SceneFile ParseAndMend(byte[] bytes)
        {
            var parsed = Parse(bytes, title);
            isLastWritten = RecordTable.ChecksumOfFile(bytes) == lastWritten;
            if (parsed.Losses.Count == 0) return parsed;

            var reasons = string.Join("; ", parsed.Losses.Select(loss => loss.Reason));
            Log.Error($"{path} is put aside, and loaded in part: {reasons}", withStackTrace: false);
            ErrorHandlingUtils.SendDiagnosticsEvent("Read File Failed", failure, new InvalidDataException(reasons));
            files.PutAside(path, bytes);
            parsed.TakeLostRecordsFrom(TryParse(files.TryReadBytes(path + StateIO.LastGoodEnding), title));
            return parsed;
        }

        // Looks for the last written file under other names: two files that were swapped are both still whole.
        SceneFile? ReadMisplaced()
        {
            if (lastWritten is null) return null;

            var others = files.List(FilePaths.ActiveStates).Concat(files.List(FilePaths.PutAsideFor(FilePaths.ActiveStates)));
            var bytes = others.Select(files.TryReadBytes)
                .FirstOrDefault(other => other is [_, ..] && RecordTable.ChecksumOfFile(other) == lastWritten);
            var found = TryParse(bytes, title);
            isLastWritten = found is not null;
            found?.NeedsWriting = true;
            return found;
        }
    }

    /// <summary>The records in files of the scene that another program held when they were wanted.</summary>
    public IEnumerable<SerializableInternalCC> TakeBack(string title)
    {
        var path = FilePaths.ActiveStatePathForScene(title);
        return files.TakeBack(path, bytes => Parse(bytes, title), $"Error while taking back scene {title}")
            .Where(file => file.Version == SaveDataWriter.CurrentVersion).SelectMany(file => file.Records);
    }

    static SceneFile Parse(byte[] bytes, string title) =>
        SceneFile.Read(bytes, title, hasCameraPositions: title == PlaysetPlugin.CacheSceneTitle);

    // Parses a copy that is only searched, and so is neither reported nor put aside when it cannot be read.
    static SceneFile? TryParse(byte[]? bytes, string title)
    {
        try
        {
            return bytes is null ? null : Parse(bytes, title);
        }
        catch (Exception error)
        {
            Log.Warning($"A copy of the state of {title} cannot be read either: {error.Message}");
            return null;
        }
    }
}
