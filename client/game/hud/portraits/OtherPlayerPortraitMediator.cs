namespace Tessary.Client.Game.Hud.Portraits;

public sealed class OtherPlayerPortraitMediator : BasePlayerPortraitMediator;
