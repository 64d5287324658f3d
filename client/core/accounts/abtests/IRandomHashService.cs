namespace Tessary.Client.Core.Accounts.AbTests;

public interface IRandomHashService
{
    /// <summary>The same for the same text, in every run and every version.</summary>
    int GenerateHashCode(string input);
}
