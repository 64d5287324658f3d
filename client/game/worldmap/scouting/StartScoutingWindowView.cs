using System.Globalization;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Scouting;

public sealed class StartScoutingWindowView : AbstractContent<IScoutableProvince>
{
    [Wired] private readonly ButtonComponent confirmButton = null!;

    [Inject] private readonly WorldMapStartScoutingCommand startScouting = null!;

    protected override void UpdateUIWithData(IScoutableProvince province)
    {
        confirmButton.SetText(province.Costs.ToString(CultureInfo.CurrentCulture));
        confirmButton.OverwriteOnClickListener(() =>
        {
            startScouting.Execute(province);
            Close();
        });
    }
}
