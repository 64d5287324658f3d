using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.BuildMenu;

/// <param name="ResourceType">The boosted good that the player could make instead.</param>
public sealed record BoostedGoodInfoPopupParameter(ResourceType ResourceType, Action? OnConfirm = null, Action? OnCancel = null);
