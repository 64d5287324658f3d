namespace Tessary.Client.Core.Accounts;

/// <summary>A market or a world, as far as a request needs to know it.</summary>
public interface IServer
{
    string Url { get; }

    Locale Locale { get; }
}
