using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>What one player has paid into each chest.</summary>
public sealed record ChestPayInPlayerContribution(IBasePlayer Player, IReadOnlyDictionary<string, int> Contributions);
