namespace Tessary.Client.Core.Communication.Errors;

/// <summary>A batch was sent before the world login, or was still under way at logout. No popup tells the player of it.</summary>
public sealed class NoSessionError : SessionTimeOutError;
