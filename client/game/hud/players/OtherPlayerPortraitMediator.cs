namespace Tessary.Client.Game.Hud.Players;

public sealed class OtherPlayerPortraitMediator : BasePlayerPortraitMediator;
