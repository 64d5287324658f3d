/*
 * Ties the speech bubble's parameters to the dialog that displays them.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Quests;

public sealed class QuestSpeechBubbleTooltip() : BaseTooltipWithParam<QuestSpeechBubbleParams>(DialogConstants.QuestTooltip);
