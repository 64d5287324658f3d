using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Game.Services.Consent;

public sealed class InitializeConsentManagementCommand : Command;

public sealed class OpenConsentManagementLayerCommand : Command;

/// <summary>Asks the player for consent to personalised ads, and then shows the given video ad.</summary>
public sealed class OpenConsentManagementLayerBeforeVideoAdCommand : Command<IVideoAdContext>;
