using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Rewards.Views;

/// <summary>Lists resources or rewards in rows. Every second row has a background.</summary>
public class CompactResourceInfoListMediator : Component
{
    [Wired] private readonly Template rowTemplate = null!;

    private readonly List<Node> rows = [];
    private int bgColorIndexOffset;

    [field: Inject]
    protected Container Container { get; private set; } = null!;

    /// <summary>Tells this list how many rows are above it, so that the backgrounds alternate across several lists.</summary>
    public void SetBgColorDisplayIndex(int index) => bgColorIndexOffset = index;

    public void SetResourceInfo(IResourceInfo info) => SetResourceInfos([info]);

    public void SetResourceInfos(IEnumerable<IResourceInfo> infos)
    {
        rows.ForEach(row => row.Destroy());
        rows.Clear();
        foreach (var (index, info) in infos.Index())
        {
            var row = Container.Instantiate<CompactRewardRowView>(rowTemplate, Node);
            rows.Add(row.Node);
            row.SetReward(info, ShouldShowBgColorForRow(index));
        }
    }

    public bool ShouldShowBgColorForRow(int rowIndex) => (rowIndex + bgColorIndexOffset) % 2 == 0;
}
