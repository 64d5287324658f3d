using Tessary.Client.Game.Model.Relics;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Engine.Ui.Tooltips.Info;

/// <param name="ResourceType">The relic's.</param>
public readonly record struct RelicBoostTooltipParams(ResourceType ResourceType, RelicBoost? RelicBoost);
