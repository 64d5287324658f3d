using Tessary.Client.Game.Fellowships.Window;

namespace Tessary.Client.Game.Fellowships.Rankings;

public sealed class RankingWindowMediator : RuleTabWindowMediator;
