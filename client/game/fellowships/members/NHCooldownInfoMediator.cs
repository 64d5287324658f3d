using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Fellowships.Members;

/// <summary>Shows how long the player must wait before helping a member again.</summary>
public sealed class NHCooldownInfoMediator : TooltipContentWithParamMediator<IGuildMember>
{
    [Wired] private readonly Text timeText = null!;

    private readonly CountDownTimer timer = new();

    public override void Init(IGuildMember param)
    {
        base.Init(param);
        timer.Start(param.NhCoolDown, left => timeText.Text = TimeFormatting.GetRunningTimeDisplay((int)left));
    }

    protected override void OnDestroy()
    {
        timer.Stop();
        base.OnDestroy();
    }
}
