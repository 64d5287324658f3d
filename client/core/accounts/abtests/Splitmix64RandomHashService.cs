namespace Tessary.Client.Core.Accounts.AbTests;

public interface IRandomHashService
{
    /// <summary>Always returns the same number for the same text, even in later versions of the program.</summary>
    int GenerateHashCode(string input);
}

/// <summary>
/// Must not be changed while A/B tests are running: different numbers would move installations to other test groups.
/// </summary>
public sealed class Splitmix64RandomHashService : IRandomHashService
{
    public int GenerateHashCode(string input)
    {
        var textHash = input.Aggregate(0, (hash, letter) => hash * 31 + letter);
        var x = (ulong)textHash + 0x9E3779B97F4A7C15;
        x = (x ^ (x >> 30)) * 0xBF58476D1CE4E5B9;
        x = (x ^ (x >> 27)) * 0x94D049BB133111EB;
        return (int)(x ^ (x >> 31));
    }
}
