using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Fellowships;

public sealed class OwnGuildTournamentRewardScrollViewAdapter(Template template, ISettings settings, IResourceInfoFactory infos)
    : AbstractTemplateBasedViewAdapter<IReward, TinyRewardView>(template, null)
{
    protected override void SetViewData(TinyRewardView view, IReward data)
    {
        if (infos.CreateResourceInfoFromReward(data, Color.White) is { } info)
            view.SetReward(info, data, settings);
    }
}
