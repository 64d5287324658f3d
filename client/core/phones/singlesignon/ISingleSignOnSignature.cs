namespace Tessary.Client.Core.Phones.SingleSignOn;

/// <summary>Proves to the login server who has signed in. The signature is secret and must never be logged.</summary>
public interface ISingleSignOnSignature;
