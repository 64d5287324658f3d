/*
 * Carries a chapter, an id and an amount as one parameter.
 */
namespace Tessary.Client.Engine.Ui.Tooltips.Items;

public sealed record RewardSelectionKitParam(int Chapter, string Id, int Amount);
