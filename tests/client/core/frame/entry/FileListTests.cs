/*
 * Checks how FileList.FindDamage compares an installed folder with its list of sizes and paths.
 * Each test builds a small folder in the temporary directory, spoils at most one file and expects
 * the name of that file, or null when nothing is wrong. The folder is deleted at the end.
 */
using Tessary.App;

namespace Tessary.Client.Tests.Core.Frame.Entry;

public sealed class FileListTests
{
    private const string Library = "library.so", Picture = "content/picture.webp", List = "files.txt";

    /// <summary>
    /// A null text deletes the file, any other text replaces it. A picture may grow but not shrink,
    /// while a library of the right length that holds only zeros is still damaged. The list itself
    /// is reported when it is missing, empty or broken off in its second line.
    /// </summary>
    [Theory]
    [InlineData(null, "", null)]
    [InlineData(Picture, "replaced by a larger one", null)]
    [InlineData(Picture, "cut", Picture)]
    [InlineData(Picture, null, Picture)]
    [InlineData(Library, null, Library)]
    [InlineData(Library, "\0\0\0\0\0\0\0", Library)]
    [InlineData(List, null, List)]
    [InlineData(List, "", List)]
    [InlineData(List, "7 library.so\n7", List)]
    [InlineData(List, "7 library.so\n\0\0\0", List)]
    public void The_first_missing_or_cut_off_file_is_found(string? spoilt, string? text, string? found)
    {
        var folder = Directory.CreateTempSubdirectory("tessary-files-").FullName;
        Directory.CreateDirectory(Path.Combine(folder, "content"));
        File.WriteAllText(Path.Combine(folder, Library), "machine");
        File.WriteAllText(Path.Combine(folder, Picture), "picture");
        // "machine" and "picture" both have 7 characters, which is the size the list gives them.
        File.WriteAllText(Path.Combine(folder, List), $"7 {Library}\n7 {Picture}\n");
        if (spoilt is not null)
            File.Delete(Path.Combine(folder, spoilt));
        if (spoilt is not null && text is not null)
            File.WriteAllText(Path.Combine(folder, spoilt), text);

        Assert.Equal(found, FileList.FindDamage(folder));

        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_library_that_cannot_be_read_is_named()
    {
        var folder = Directory.CreateTempSubdirectory("tessary-files-").FullName;
        // The listed size 0 matches the empty file created below, so its length gives no reason to
        // report it.
        File.WriteAllText(Path.Combine(folder, List), $"0 {Library}\n");

        // The stream shares the file with nobody, so opening it a second time fails while
        // FindDamage runs.
        using (new FileStream(Path.Combine(folder, Library), FileMode.Create, FileAccess.Write, FileShare.None))
            Assert.Equal(Library, FileList.FindDamage(folder));

        Directory.Delete(folder, recursive: true);
    }
}
