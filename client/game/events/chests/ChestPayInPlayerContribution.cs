using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>The amounts that one player has paid into chests, by the id of the chest.</summary>
public sealed record ChestPayInPlayerContribution(IBasePlayer Player, IReadOnlyDictionary<string, int> Contributions);
