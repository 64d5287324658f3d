/*
 * Reports the id of an NPC whose asset is not available.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class NpcAssetNotAvailable(string npcId) : CustomEvent("NpcAssetNotAvailable", ("NPC Id", npcId));
