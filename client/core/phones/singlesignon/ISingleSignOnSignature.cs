namespace Tessary.Client.Core.Phones.SingleSignOn;

/// <summary>A provider's proof of who signed in, for the login server to check. A secret: it never goes into a log.</summary>
public interface ISingleSignOnSignature;
