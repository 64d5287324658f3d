using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Social.Help;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships.Members;

/// <summary>The button for helping a member. The player earns a bonus for returning a member's help.</summary>
public sealed class OwnGuildMemberNHView : BaseGuildMemberListView
{
    [Wired] private readonly SimpleButtonComponent helpButton = null!, bonusHelpButton = null!;
    [Wired] private readonly GuildMemberInfoTooltip cooldownTooltip = null!;

    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly ShowOtherPlayerNHBuildingsCommand showBuildings = null!;

    private readonly CountDownTimer timer = new();
    private IGuildMember? member;

    public override void Setup(IGuildMember guildMember, Action<IGuildMember, Node>? rowClickAction, IGuild guild)
    {
        member = guildMember;
        helpButton.OverwriteOnClickListener(() => showBuildings.Execute(guildMember.Id));
        bonusHelpButton.OverwriteOnClickListener(() => showBuildings.Execute(guildMember.Id));
        timer.Stop();
        if (new[] { guildMember.NhCoolDown, guildMember.NhBackCountDown }.Where(left => left > 0).DefaultIfEmpty().Min()
            is > 0 and var next)
            timer.Start(next + 1, null, () => Setup(guildMember, rowClickAction, guild));
        ShowButtons();
    }

    protected override void OnDestroy()
    {
        timer.Stop();
        base.OnDestroy();
    }

    [Inject]
    private void Initialize(NHWasGivenSignal wasGiven) => Subscribe(wasGiven, playerId =>
    {
        if (playerId == member?.Id)
            ShowButtons();
    });

    private void ShowButtons()
    {
        var isOther = member!.Id != ownPlayer.Id;
        bonusHelpButton.Node.SetActive(isOther && member.CanGiveBonusHelp());
        helpButton.Node.SetActive(isOther && member.CanGiveNeighbourlyHelp());
        cooldownTooltip.Node.SetActive(isOther && member.NhCoolDown >= 1);
        cooldownTooltip.SetParam(member);
    }
}
