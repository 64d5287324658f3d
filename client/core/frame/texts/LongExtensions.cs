namespace Tessary.Client.Core.Frame.Texts;

public static class LongExtensions
{
    /// <summary>Halves are rounded to the even number.</summary>
    public static int RoundBytesToMegaBytesAsInt(this long byteCount) => (int)Math.Round(byteCount / 1024.0 / 1024.0);
}
