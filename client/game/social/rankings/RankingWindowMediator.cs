/*
 * Gives the ranking window a mediator type of its own, with all behavior inherited from
 * RuleTabWindowMediator.
 */
using Tessary.Client.Game.Fellowships;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class RankingWindowMediator : RuleTabWindowMediator;
