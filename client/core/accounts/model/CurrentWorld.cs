/*
 * Describes the world that the player has entered, with its session values. Only
 * NeedsRaceSelection can change afterwards; address and locale come from the world itself.
 */
namespace Tessary.Client.Core.Accounts.Model;

public sealed class CurrentWorld(IWorld world, bool needsRaceSelection, string gameSessionId, string csfrToken) : ICurrentWorld
{
    public string CsfrToken => csfrToken;

    public IWorld World => world;

    public bool NeedsRaceSelection { get; set; } = needsRaceSelection;

    public string GameSessionId => gameSessionId;

    public string Url => world.Url;

    public Locale Locale => world.Locale;
}
