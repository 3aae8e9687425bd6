using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// What replies leave here for the fight and the result screen.

public sealed partial class VeskUI_Control
{
    public int rareCrazy2Ratio;
    public List<CrazyRatio> crazyRatioList = [];
    public List<Result_6006.Result_6006_Data> result_RankList_friend = [], result_RankList_rival = [];
}
