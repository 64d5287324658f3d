/*
 * Passes the leading part of an encoded PNG to `Texture.DecodeDownloadAsync` and expects either a
 * texture of full width and a silent log, or no such texture and one log line.
 */
using SkiaSharp;

namespace Tessary.Platform.Tests.Drawing;

public sealed class DownloadedPictureTests
{
    [Theory]
    [InlineData(40, 1.0, true)]
    [InlineData(40, 0.7, false)]
    [InlineData(40, 0.0, false)]
    [InlineData(4100, 1.0, false)]
    public async Task Only_a_whole_picture_of_a_sane_size_is_accepted(int side, double arrived, bool accepted)
    {
        using var host = new HeadlessHost();
        using var bitmap = new SKBitmap(side, side, SKColorType.Gray8, SKAlphaType.Opaque);
        bitmap.Erase(SKColors.Gray);
        var file = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        using var texture = await Texture.DecodeDownloadAsync(file[..(int)(file.Length * arrived)]);
        // The row with 4100 arrives complete, so its size alone must get it refused.
        Assert.Equal((accepted, accepted ? 0 : 1), (texture?.Image.Width == side, host.Log.Lines.Count));
    }
}
