using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What a fish in the aquarium is worth, and how far it has grown, by the game's clock.</summary>
public static class AquaSlot
{
    static long Now => ServerClock.UtcNowMilliseconds;

    extension(AquaSlotData fish)
    {
        public bool IsRare => GlobalData.IsRareFish(fish.f_id);

        /// <summary>Energy makes it grow faster and larger; a lesson and a film count the same.</summary>
        public bool IsFast => fish.f_grow_type != 0;
        public bool IsGrown => Now >= fish.end_time;
        public bool CanBeSold => fish.IsGrown && fish.f_lock == 0;
        public float Growth => fish.IsGrown ? 1 : 1 - (fish.end_time - Now) / (float)(fish.end_time - fish.start_time);

        /// <summary>Coins; rare fish bring bucks instead.</summary>
        public int Price => !fish.IsRare ? fish.f_grow_price : fish.IsFast ? AquariumRules.RareFastBucks : AquariumRules.RareNormalBucks;
        public string PriceIcon => fish.IsRare ? "icon/bucks" : "icon/coin";

        public bool HasGift => fish.b_reward <= 0 && !fish.IsGrown && Now >= fish.b1_start_time && Now < fish.b1_end_time;
        public bool WillHaveGift => fish.b_reward <= 0 && !fish.IsGrown && Now < fish.b1_start_time;

        public long SecondsLeft => Math.Max(fish.end_time - Now, 0) / 1000;

        /// <summary>Bucks that finish it at once.</summary>
        public int QuickDonePrice => GetQuickDonePrice(fish.SecondsLeft);
    }

    public static int GetQuickDonePrice(long seconds) => AquariumRules.PriceToFinish(seconds);
}
