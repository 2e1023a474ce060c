/*
 * Checks how a context runs commands for dispatched signals, alone and in sequences, and how
 * signals treat their listeners. The nested commands write to the static list Seen, and each test
 * compares that log, so the order of entries is what is being tested. The purchase test nests
 * dispatches through callbacks, while the sequence tests chain small Step commands with Then. Hold
 * and Break leave their Release and Fail in static fields, so a test can call them after the
 * dispatch has returned.
 */
using Vitrail.Contexts;

namespace Vitrail.Engine.Tests;

public sealed class CommandTests : TestRun
{
    /// <summary>
    /// Static, so that commands created by the context can write to it without knowing the test.
    /// For the same reason the constructor has to empty it before each test.
    /// </summary>
    private static readonly List<string> Seen = [];
    /// <summary>
    /// Set by Hold and Break while they execute, so they are null or left over from an earlier test
    /// until one of those has run.
    /// </summary>
    private static Action? release,
        fail;

    public CommandTests() => Seen.Clear();

    /// <summary>
    /// Three cards do not cover the price of 10, so the first payment is refused, while 500 soul
    /// are enough for the 350 asked later.
    /// </summary>
    private sealed class Wallet
    {
        public int Soul = 500,
            Cards = 3;
    }

    private sealed record Hero(string Name);

    private sealed record Price(string Currency, int Amount, Action? Success, Action? Failure);

    private sealed record Grant(string[] Rewards, Action Finished, Action<string[]>? Granted);

    private sealed class BuySignal : Signal<string, bool>;

    private sealed class PaySignal : Signal<Price>;

    private sealed class GrantSignal : Signal<Grant>;

    private sealed class AskSignal : Signal<string, Action>;

    private sealed class BoughtSignal : Signal;

    /// <summary>
    /// Buys a pack for 10 cards. The payload of BuySignal arrives in pack and isMore by type, and
    /// the outcome comes back through the callbacks given to PaySignal, which run after this
    /// instance has been injected once.
    /// </summary>
    private sealed class BuyCmd : Command
    {
        [Inject]
        private string pack = null!;

        [Inject]
        private bool isMore;

        [Inject]
        private PaySignal pay = null!;

        [Inject]
        private GrantSignal grant = null!;

        [Inject]
        private AskSignal ask = null!;

        [Inject]
        private BoughtSignal bought = null!;

        public override void Execute()
        {
            Seen.Add($"seed {pack}");
            pay.Dispatch(new("card", 10, Success, Refused));
        }

        private void Success()
        {
            grant.Dispatch(new([pack], () => Seen.Add("reseed"), rewards => Seen.Add($"reveal {rewards[0]}")));
            bought.Dispatch();
            Seen.Add($"report {pack} {isMore}");
        }

        /// <summary>
        /// Only asks: the payment in soul is wrapped in the answer and happens when a listener
        /// calls it.
        /// </summary>
        private void Refused() => ask.Dispatch("350 soul for 7 cards", () => pay.Dispatch(new("soul", 350, MakeUp, null)));

        /// <summary>
        /// The 7 cards are added before the second payment, which turns 3 into the 10 needed. That
        /// payment has no failure callback, so a refusal would end the purchase silently.
        /// </summary>
        private void MakeUp()
        {
            grant.Dispatch(new(["7 cards"], () => InjectionBinder.GetInstance<Wallet>().Cards += 7, null));
            pay.Dispatch(new("card", 10, Success, null));
        }
    }

    private sealed class PayCmd : Command
    {
        [Inject]
        private Price price = null!;

        [Inject]
        private Wallet wallet = null!;

        public override void Execute()
        {
            // The ref picks the wallet field itself, so the subtraction below changes the wallet
            // and not a copy.
            ref var held = ref price.Currency == "soul" ? ref wallet.Soul : ref wallet.Cards;
            if (held < price.Amount)
            {
                price.Failure?.Invoke();
                return;
            }
            // The amount is taken before Success runs, because Success may dispatch another
            // payment that reads the same wallet.
            held -= price.Amount;
            price.Success?.Invoke();
            // Logged after the callback has returned, so a nested payment appears first: "paid 10
            // card" comes before "paid 350 soul".
            Seen.Add($"paid {price.Amount} {price.Currency}");
        }
    }

    private sealed class GrantCmd : Command
    {
        [Inject]
        private Grant grant = null!;

        public override void Execute()
        {
            Seen.Add($"add {grant.Rewards[0]}");
            // Finished runs before Granted, which puts "reseed" ahead of "reveal" in the log.
            grant.Finished();
            grant.Granted?.Invoke(grant.Rewards);
        }
    }

    /// <summary>A refused purchase is made up for and then carried through, all inside two calls from outside.</summary>
    [Fact]
    public void A_purchase_runs_through_nested_dispatches_with_its_own_payloads()
    {
        var wallet = new Wallet();
        var binder = TestContext
            .Open(context =>
            {
                context.InjectionBinder.BindValue(wallet);
                // A competing string binding: the payload of the signal has to win over it when
                // pack is injected.
                context.InjectionBinder.BindValue("not this pack");
                // One shared instance, so the listener added below hears what BuyCmd dispatches.
                context.InjectionBinder.BindSingleton<BoughtSignal>();
                context.InjectionBinder.BindSingleton<AskSignal>();
                context.CommandBinder.Bind<BuySignal, BuyCmd>();
                context.CommandBinder.Bind<PaySignal, PayCmd>();
                context.CommandBinder.Bind<GrantSignal, GrantCmd>();
            })
            .InjectionBinder;
        binder.GetInstance<BoughtSignal>().AddListener(() => Seen.Add("success"));
        var answers = new List<Action>();
        binder
            .GetInstance<AskSignal>()
            .AddListener(
                (question, answer) =>
                {
                    Seen.Add(question);
                    answers.Add(answer);
                }
            );
        var buy = binder.GetInstance<BuySignal>();

        // Both purchases stop at the question before either is answered. The first answer must
        // still deal with the gold pack, which shows that each command keeps its own payload.
        buy.Dispatch("gold pack", true);
        buy.Dispatch("other pack", false);
        Assert.Equal(["seed gold pack", "350 soul for 7 cards", "seed other pack", "350 soul for 7 cards"], Seen);
        Seen.Clear();
        answers[0]();
        Assert.Equal(
            [
                "add 7 cards",
                "add gold pack",
                "reseed",
                "reveal gold pack",
                "success",
                "report gold pack True",
                "paid 10 card",
                "paid 350 soul",
            ],
            Seen
        );
        // 500 - 350 leaves 150 soul, and 3 + 7 - 10 leaves no cards. The second purchase remains
        // unanswered and costs nothing.
        Assert.Equal((150, 0), (wallet.Soul, wallet.Cards));
    }

    private sealed class StartSignal : Signal;

    private sealed class NextSignal : Signal<Hero?>;

    private abstract class Step : Command
    {
        /// <summary>
        /// Nullable, because a sequence may run without a Hero binding or with null as payload;
        /// both are logged as "nobody".
        /// </summary>
        [Inject]
        protected Hero? hero;

        public override void Execute() => Seen.Add($"{GetType().Name} {hero?.Name ?? "nobody"}");
    }

    private sealed class First : Step;

    private sealed class Last : Step;

    /// <summary>
    /// Replaces the Hero binding in the middle of a sequence. Its own field was filled beforehand
    /// and still logs the old name, while the commands after it get the new one.
    /// </summary>
    private sealed class Choose : Step
    {
        public override void Execute()
        {
            base.Execute();
            InjectionBinder.Unbind<Hero>();
            InjectionBinder.BindShared(new Hero("chosen"));
        }
    }

    /// <summary>
    /// Stops the sequence at this point until the test calls release or fail. It logs nothing
    /// itself.
    /// </summary>
    private sealed class Hold : Step
    {
        public override void Execute()
        {
            Retain();
            (release, fail) = (Release, Fail);
        }
    }

    /// <summary>
    /// Releases before Execute is over. The rest of the sequence runs inside Release, so Last is
    /// logged before this command.
    /// </summary>
    private sealed class HoldBriefly : Step
    {
        public override void Execute()
        {
            Retain();
            Release();
            base.Execute();
        }
    }

    /// <summary>
    /// Retains and then throws, leaving a release behind that must no longer resume anything.
    /// </summary>
    private sealed class Break : Step
    {
        public override void Execute()
        {
            Retain();
            release = Release;
            throw new InvalidOperationException("broken");
        }
    }

    private sealed class DispatchNext : Step
    {
        public override void Execute()
        {
            // The nested dispatch runs to its end before this command logs, so "Last nobody"
            // precedes "DispatchNext chosen".
            InjectionBinder.GetInstance<NextSignal>().Dispatch(null);
            base.Execute();
        }
    }

    [Fact]
    public void In_a_sequence_each_command_is_injected_when_its_turn_comes()
    {
        var context = TestContext.Open();
        context.InjectionBinder.BindShared(new Hero("old"));
        context.CommandBinder.Bind<NextSignal, Last>();
        context.CommandBinder.Bind<StartSignal, First>().Then<Choose>().Then<DispatchNext>().Then<Last>();
        context.InjectionBinder.GetInstance<StartSignal>().Dispatch();
        // The dispatched "nobody" hides the binding from one command only.
        Assert.Equal(["First old", "Choose old", "Last nobody", "DispatchNext chosen", "Last chosen"], Seen);
    }

    [Fact]
    public void A_retained_sequence_resumes_inside_the_release()
    {
        var context = TestContext.Open();
        context.CommandBinder.Bind<StartSignal, First>().Then<Hold>().Then<HoldBriefly>().Then<Last>().Once();
        var start = context.InjectionBinder.GetInstance<StartSignal>();
        start.AddListener(() => Seen.Add("heard"));
        start.Dispatch();
        // Because of Once the second dispatch starts no new sequence, but the listener still hears
        // it.
        start.Dispatch();
        Assert.Equal(["First nobody", "heard", "heard"], Seen);
        Seen.Clear();
        release!();
        Seen.Add("after");
        // A second release must have no effect; otherwise Last would appear again after "after".
        release();
        Assert.Equal(["Last nobody", "HoldBriefly nobody", "after"], Seen);
    }

    [Fact]
    public void A_failure_an_exception_or_the_end_of_the_context_ends_the_sequence()
    {
        var context = TestContext.Open();
        context.CommandBinder.Bind<StartSignal, Hold>().Then<Last>();
        context.CommandBinder.Bind<NextSignal, Break>().Then<Last>();
        context.InjectionBinder.GetInstance<StartSignal>().Dispatch();
        fail!();
        // The sequence has already failed, so a release that comes later must not go on to Last.
        release!();
        // The exception reaches the caller of Dispatch, and it ends the sequence although the
        // command had retained itself.
        Assert.Throws<InvalidOperationException>(() => context.InjectionBinder.GetInstance<NextSignal>().Dispatch(null));
        release();

        context.InjectionBinder.GetInstance<StartSignal>().Dispatch();
        // Destroying the owner of the view ends the context while Hold is waiting, and the release
        // after it must find nothing to resume.
        context.view.Owner.DestroyNow();
        release();
        // Hold and Break write nothing, so any entry would come from a Last that should not have
        // run.
        Assert.Empty(Seen);
    }

    [Fact]
    public void Listeners_may_be_added_and_removed_during_a_call()
    {
        var signal = new BoughtSignal();
        signal.AddListener(One);
        signal.AddListener(Two);
        signal.AddListener(One);
        // This lambda was not added before, so removing it must leave the listeners as they are.
        signal.RemoveListener(() => { });
        signal.Dispatch();
        signal.Dispatch();
        // One is added twice but heard once, and it removes itself during the first dispatch. Two
        // must still be called in that same dispatch, and is alone in the second.
        Assert.Equal(["one", "two", "two"], Seen);

        void One()
        {
            Seen.Add("one");
            signal.RemoveListener(One);
        }

        void Two() => Seen.Add("two");
    }
}
