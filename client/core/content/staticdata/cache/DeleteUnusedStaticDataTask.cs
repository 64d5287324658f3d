namespace Tessary.Client.Core.Content.StaticData.Cache;

internal sealed class DeleteUnusedStaticDataTask(string folder, HashSet<string> marketPrefixes, HashSet<string> usedNames)
    : AbstractResultLessBackgroundTask
{
    protected override void DoBackgroundWorkWithoutResult()
    {
        if (!Directory.Exists(folder))
            return;
        foreach (var path in marketPrefixes.SelectMany(prefix => Directory.GetFiles(folder, prefix + "*")))
        {
            if (!usedNames.Contains(Path.GetFileName(path)))
                WholeFile.TryDelete(path);
        }
    }
}
