/*
 * Wraps a resource type; as a record, it compares by value.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Events.Boards;

public sealed record ShuffleEventSpecialPackageType(ResourceType ResourceType);
