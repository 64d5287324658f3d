namespace Tessary.World.Accounts;

internal sealed record GameSession(long Id, int PlayerId, string World, bool IsGerman, byte[] CsrfDigest);
