namespace Tessary.Client.Core.Accounts;

/// <summary>A market or a world to which requests can be sent.</summary>
public interface IServer
{
    string Url { get; }

    Locale Locale { get; }
}
