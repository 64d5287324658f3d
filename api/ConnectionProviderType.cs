namespace Tessary.Api;

/// <summary>The transport a request travels on.</summary>
public enum ConnectionProviderType
{
    HTTP,
    SOCKET,
}
