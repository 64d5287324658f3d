namespace Tessary.Client.Core.Content.StaticData.Cache;

internal sealed class DeleteUnusedStaticDataTask(string folder, HashSet<string> marketPrefixes, HashSet<string> usedNames)
    : AbstractResultLessBackgroundTask
{
    protected override void DoBackgroundWorkWithoutResult()
    {
        if (!Directory.Exists(folder))
            return;

        // Also deletes temporary files left over from a crash. None of them is in use, because only this thread writes files.
        var patterns = marketPrefixes.Select(prefix => prefix + "*").Append(WholeFile.Drafts);
        foreach (var path in patterns.SelectMany(pattern => Directory.GetFiles(folder, pattern)))
        {
            if (!usedNames.Contains(Path.GetFileName(path)))
                WholeFile.TryDelete(path);
        }
    }
}
