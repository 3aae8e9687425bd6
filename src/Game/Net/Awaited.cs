using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// What the network client tells screens and managers that others write. Whoever lands the real member takes its line out of here.

public sealed partial class VeskUI_Control
{
    public int rareCrazy2Ratio;
    public List<CrazyRatio> crazyRatioList = [];
    public List<Result_6006.Result_6006_Data> result_RankList_friend = [], result_RankList_rival = [];
}
