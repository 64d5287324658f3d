namespace Tessary.Client.Core.Frame.Extensions;

public static class MathUtils
{
    /// <summary>
    /// The remainder with the sign of <paramref name="m"/>, so -1 mod 5 is 4. Modulo 0 leaves the number as it is.
    /// </summary>
    public static int Mod(int x, int m) => m == 0 ? x : (int)(((long)x % m + m) % m);
}
