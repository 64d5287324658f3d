/*
 * Adds the converted rewards to an ended round and fixes its type as Last.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Spire;

public sealed record LastSpireRound(LastSpireRoundVO Round, IReadOnlyList<IReward> Rewards) : EndedSpireRound(Round, SpireRoundType.Last);
