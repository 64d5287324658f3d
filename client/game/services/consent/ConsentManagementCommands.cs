using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Game.Services.Consent;

public sealed class InitializeConsentManagementCommand : Command;

public sealed class OpenConsentManagementLayerCommand : Command;

/// <summary>Asks for consent, and shows that ad once the player has answered.</summary>
public sealed class OpenConsentManagementLayerBeforeVideoAdCommand : Command<IVideoAdContext>;
