/*
 * Checks how an injection binder fills members marked Inject: by type and name, once per bound
 * value, with errors collected, and across contexts through shared bindings. The tests start from
 * the context opened in the constructor, bind heroes and helpers on its binder, then read back
 * what the private classes received. xUnit builds a new instance for each test, so root is not
 * carried over.
 */
using Vitrail.Contexts;

namespace Vitrail.Engine.Tests;

public sealed class InjectionTests : TestRun
{
    private enum Slot
    {
        Saved,
        Fighting,
    }

    private enum Other
    {
        Saved,
    }

    private sealed class Hero(string name)
    {
        public readonly string Name = name;
    }

    private sealed class Loop;

    private sealed class Saver : IAfterInjection
    {
        [Inject]
        private Hero hero = null!;

        [Inject]
        private Partner? Partner { get; set; }
        public int Setups;
        public string HeroName => hero.Name;
        public Partner? Friend => Partner;

        public void AfterInjection() => Setups++;
    }

    private sealed class Partner
    {
        [Inject]
        public Saver Saver { get; private set; } = null!;
    }

    private abstract class Base
    {
        [Inject]
        private Hero hero = null!;
        /// <summary>
        /// The field is private to this base class, so Plain shows that filling a Target reaches
        /// inherited private fields too.
        /// </summary>
        public Hero Plain => hero;
    }

    private sealed class Target : Base
    {
        [Inject(Slot.Fighting)]
        public Hero Fighting = null!;

        /// <summary>
        /// Nothing is bound under this name and the type is nullable, so the member stays null
        /// without an error; the same need in MissingDependency is not nullable and is reported.
        /// </summary>
        [Inject("loop")]
        public Loop? Loop;

        [Inject]
        public InjectionBinder Binder = null!;
    }

    private sealed class MissingDependency
    {
        [Inject]
        public Hero Hero = null!;

        [Inject("loop")]
        public Loop Loop = null!;

        [Inject]
        public Partner Partner = null!;
    }

    private readonly TestContext root;

    public InjectionTests() => root = TestContext.Open();

    [Fact]
    public void Names_distinguish_bindings_of_one_type()
    {
        var binder = root.InjectionBinder;
        var (plain, fighting) = (new Hero("plain"), new Hero("fighting"));
        binder.BindValue(plain);
        binder.BindValue(fighting, Slot.Fighting);

        var target = binder.Inject(new Target());
        Assert.Same(plain, target.Plain);
        Assert.Same(fighting, target.Fighting);
        Assert.Null(target.Loop);
        Assert.Same(binder, target.Binder);

        Assert.True(binder.Has<Hero>("")); // an empty name is none
        Assert.Same(fighting, binder.GetInstance(typeof(Hero), Slot.Fighting));
        Assert.False(binder.Has<Hero>(Other.Saved) || binder.Has<Hero>(Slot.Saved));
        binder.Unbind<Hero>(Slot.Fighting);
        Assert.Null(binder.Find<Hero>(Slot.Fighting));
        Assert.Same(plain, binder.Find<Hero>());
    }

    [Fact]
    public void A_bound_value_is_injected_only_once()
    {
        var binder = root.InjectionBinder;
        binder.BindSingleton<Partner>();
        var saver = new Saver();
        binder.BindValue(saver);
        Assert.True(binder.Has<Saver>());
        Assert.Equal(0, saver.Setups);

        // Binding the value injected nothing yet. The first look-up tries, fails for want of a
        // Hero, and leaves the binding usable for a later attempt.
        var error = Assert.Throws<InvalidOperationException>(() => binder.GetInstance<Saver>());
        Assert.Contains("Saver needs", error.Message);
        binder.BindValue(new Hero("first"));
        Assert.Same(saver, binder.GetInstance<Saver>());
        // Saver and Partner need each other; the circle closes on the same saver instead of
        // building without end.
        Assert.Same(saver, saver.Friend!.Saver);

        binder.BindValue(new Hero("second"));
        // One failed and two successful look-ups end with a single setup, and the second hero
        // comes too late to replace the first.
        Assert.Equal(("first", 1), (binder.GetInstance<Saver>().HeroName, saver.Setups));
    }

    [Fact]
    public void One_error_names_all_that_is_missing_and_the_rest_is_filled()
    {
        root.InjectionBinder.BindValue(new Hero("hero"));
        var needy = new MissingDependency();
        var error = Assert.Throws<InvalidOperationException>(() => root.InjectionBinder.Inject(needy));
        Assert.Matches("TestContext: MissingDependency needs .*Loop named \"loop\".*MissingDependency needs .*Partner", error.Message);
        // The hero arrives although the call threw, so a failure does not undo what could be
        // filled.
        Assert.NotNull(needy.Hero);
    }

    [Fact]
    public void Shared_bindings_reach_every_context_and_any_may_replace_them()
    {
        root.InjectionBinder.BindShared(new Hero("old"));
        var early = TestContext.Open();
        var saver = new Saver();
        early.InjectionBinder.BindShared(saver);
        early.InjectionBinder.BindValue(new Hero("own"));
        Assert.Equal("own", early.InjectionBinder.GetInstance<Hero>().Name);
        // A shared value is filled from shared bindings, so saver gets "old" although the asking
        // context has its own hero.
        Assert.Equal("old", early.InjectionBinder.GetInstance<Saver>().HeroName);

        // Sharing anew also displaces the hero that early had bound for itself, so all three
        // contexts answer "new".
        early.InjectionBinder.BindShared(new Hero("new"));
        foreach (var context in (TestContext[])[root, early, TestContext.Open()])
        {
            Assert.Equal("new", context.InjectionBinder.GetInstance<Hero>().Name);
            Assert.Same(saver, context.InjectionBinder.GetInstance<Saver>());
        }
        early.InjectionBinder.Unbind<Hero>();
        Assert.False(root.InjectionBinder.Has<Hero>());
    }
}
