/*
 * Damages temporary copies of a native library and a managed assembly, and checks that
 * `LibraryFiles.IsWhole` accepts only the untouched copy.
 */
namespace Tessary.Platform.Tests.Devices;

public sealed class LibraryFilesTests
{
    public static TheoryData<string> Libraries => [LibraryFiles.Find("libSkiaSharp")!, typeof(LibraryFiles).Assembly.Location];

    [Theory, MemberData(nameof(Libraries))]
    public void A_library_that_was_cut_off_or_ends_in_zeros_is_not_whole(string file)
    {
        var copy = Path.GetTempFileName();
        File.Copy(file, copy, overwrite: true);
        Assert.True(LibraryFiles.IsWhole(copy));

        var length = new FileInfo(copy).Length;
        foreach (var left in new[] { length - 8192, 100, 0 })
        {
            using (var stream = File.OpenWrite(copy))
                stream.SetLength(left);
            Assert.False(LibraryFiles.IsWhole(copy));

            // Growing the file back gives it the right length with a tail of zeros, so comparing
            // lengths alone would not find the damage.
            using (var stream = File.OpenWrite(copy))
                stream.SetLength(length);
            Assert.False(LibraryFiles.IsWhole(copy));
        }

        File.Delete(copy);
    }
}
