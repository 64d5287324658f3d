using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Relics;

namespace Tessary.Client.Engine.Ui.Tooltips.Info;

/// <param name="ResourceType">The relic's.</param>
public readonly record struct RelicBoostTooltipParams(ResourceType ResourceType, RelicBoost? RelicBoost);
